/*
 * Renders a caption through `FooterRow`, and in the classic look closes it with a divider. The
 * larger margin above ties it to what follows.
 */
import { FooterRow } from './FooterRow'
import { HeaderDivider } from './HeaderDivider'

/** The small caption above rows or a section. */
export function SharedInputHeader({
  title,
  isNewDesign,
}: {
  title?: string
  isNewDesign?: boolean
}) {
  // An empty title takes no space either.
  if (!title) return null
  return (
    <>
      <FooterRow
        isNewDesign={isNewDesign}
        style={{ marginTop: 15, marginBottom: isNewDesign ? 0 : 8 }}
      >
        {title}
      </FooterRow>
      {!isNewDesign && <HeaderDivider />}
    </>
  )
}
