/*
 * Shows a picture or a video that was sent as a message, each in a frame that can be pressed. A
 * picture opens in the attachment preview, whereas a video plays in place, without the player's
 * own controls. Both put the sender's byline before their label and share the frame's styles.
 */
import { useEvent } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { Colors, createStyleSheet, Icon, Radius, useStyles } from '#/ui'
import { ScalableImage } from '#/ui/components/media/ScalableImage'
import { MessageTouchable } from '../MessageTouchable'

interface Props {
  /** Names the sender to a phone's screen reader. */
  byline: string
  uri: string
}

export function MessageImage({ byline, uri }: Props) {
  const { t } = useLocalize()
  const styles = useStyles(themed)
  return (
    <MessageTouchable
      aria-label={`${byline}${t('messages.chat.picture')}`}
      onPress={() => Navigation.navigate('AttachmentPreview', { attachment: uri })}
      style={styles.frame}
    >
      <ScalableImage
        source={uri}
        accessibilityLabel=""
        placeholderHeight={100}
        style={styles.image}
      />
    </MessageTouchable>
  )
}

/** Every press plays it from its start. */
export function MessageVideo({ byline, uri }: Props) {
  const { t } = useLocalize()
  const styles = useStyles(themed)
  // The hook owns the player and releases it when the message unmounts, so nothing has to be
  // cleaned up here.
  const player = useVideoPlayer(uri)
  // Starts from the player's present state and then follows its events, so the play badge goes
  // away during playback and returns when it stops.
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing })

  function play() {
    // A finished video rests at its end, where `play` alone would have nothing left to show.
    player.currentTime = 0
    player.play()
  }

  return (
    <MessageTouchable
      aria-label={`${byline}${t('messages.chat.play_video')}`}
      onPress={play}
      style={styles.frame}
    >
      <VideoView player={player} nativeControls={false} playsInline style={styles.video} />
      {!isPlaying && (
        <View style={styles.badge}>
          <Icon name="play" size={25} color={Colors.WHITE} />
        </View>
      )}
    </MessageTouchable>
  )
}

/**
 * Picture and video take no touches themselves, which leaves each press to the frame around them.
 * The badge has a position but no offsets, so the frame's centring places it in the middle.
 */
const themed = createStyleSheet((colors) => ({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 1,
    borderRadius: Radius.Medium,
    overflow: 'hidden',
    backgroundColor: colors.Gray(6),
  },
  image: { width: 200, maxHeight: 600, pointerEvents: 'none' },
  video: { width: 150, height: 300, pointerEvents: 'none' },
  badge: {
    position: 'absolute',
    padding: 12,
    borderRadius: Radius.Full,
    backgroundColor: Colors.setOpacity(Colors.BLACK, 0.5),
  },
}))
