import type { PropsWithChildren } from 'react'
import type { PublicProfileBaseDto } from '#/api'
import { ScreenScrollView, ScrollViewAnimatedHeader } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'

type Props = PropsWithChildren<{ user: Pick<PublicProfileBaseDto, 'profilePhoto'> }>

/** A photo fills the top of the screen, and the content begins on it. */
export function PublicProfileScrollView({ user: { profilePhoto }, children }: Props) {
  if (!profilePhoto) return <WithoutPhoto>{children}</WithoutPhoto>
  return (
    <ScrollViewAnimatedHeader disableHeader headerImage={profilePhoto} childrenShift={-200}>
      {children}
    </ScrollViewAnimatedHeader>
  )
}

function WithoutPhoto({ children }: PropsWithChildren) {
  // The screen may have shown somebody with a photo before.
  useHeader({ headerTransparent: false })
  return <ScreenScrollView>{children}</ScreenScrollView>
}
