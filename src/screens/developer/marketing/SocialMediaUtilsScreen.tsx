/*
 * Offers a menu of social media tools, at present a single row that leads to the screen for
 * composing a post image.
 */
import type { ScreenProps } from '#/navigation/params/all'
import { ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'

export default function SocialMediaUtilsScreen({ navigation }: ScreenProps<'SocialMediaUtils'>) {
  return (
    <ScreenScrollView>
      <Row.Group>
        <Row.Button
          title="Social Post Screenshoter"
          onPress={() => navigation.navigate('TwitterScreenshots')}
        />
      </Row.Group>
    </ScreenScrollView>
  )
}
