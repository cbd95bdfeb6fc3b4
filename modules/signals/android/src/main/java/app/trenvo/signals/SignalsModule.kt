package app.trenvo.signals

import android.content.Context
import android.media.AudioAttributes
import android.media.AudioManager
import android.media.SoundPool
import android.os.Handler
import android.os.Looper
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Longer than each sound, and than the pause between the beeps of a countdown. */
private const val LOWERED_FOR = 2000L

/**
 * Short sounds, over the lowered music of other apps. Any other player counts as one of music to the
 * system: after its first sound the buttons of headphones control it and no longer the music.
 */
class SignalsModule : Module() {
  private val sounds = SoundPool.Builder()
    .setAudioAttributes(
      AudioAttributes.Builder()
        .setUsage(AudioAttributes.USAGE_MEDIA)
        .setContentType(AudioAttributes.CONTENT_TYPE_SONIFICATION)
        .build()
    )
    .build()

  private val audio by lazy {
    appContext.reactContext?.getSystemService(Context.AUDIO_SERVICE) as AudioManager
  }

  private val focusListener = AudioManager.OnAudioFocusChangeListener {}

  // JavaScript has no timers once the screen is off (React Native 0.88).
  private val timer = Handler(Looper.getMainLooper())

  // The successors of these two calls came with Android 8.
  @Suppress("DEPRECATION")
  private fun lowerOthers() = audio.requestAudioFocus(
    focusListener,
    AudioManager.STREAM_MUSIC,
    AudioManager.AUDIOFOCUS_GAIN_TRANSIENT_MAY_DUCK
  )

  @Suppress("DEPRECATION")
  private val restoreOthers = Runnable { audio.abandonAudioFocus(focusListener) }

  override fun definition() = ModuleDefinition {
    Name("Signals")

    Function("load") { path: String ->
      sounds.load(path, 1)
    }

    Function("play") { sound: Int ->
      // The request is refused during a phone call.
      if (lowerOthers() == AudioManager.AUDIOFOCUS_REQUEST_GRANTED) {
        timer.removeCallbacks(restoreOthers)
        timer.postDelayed(restoreOthers, LOWERED_FOR)
        sounds.play(sound, 1f, 1f, 1, 0, 1f)
      }
    }

    OnDestroy {
      sounds.release()
    }
  }
}
