package cn.mivora.shell

import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.bridge.ReactContextBaseJavaModule
import com.facebook.react.bridge.ReactMethod
import expo.modules.video.managers.VideoManager

internal const val FILMS = "MivoraFilms"

/** What the script asks for with each film. */
internal class FilmsModule(context: ReactApplicationContext) : ReactContextBaseJavaModule(context) {
  override fun getName() = FILMS

  /**
   * With each film the video package tells Android whether the app may shrink to a small window, by a call
   * that some phones with Android 12 or 13 lack. Its listener, which does that, is new at each start of the
   * script. The script waits for this, so no film comes first.
   */
  @ReactMethod(isBlockingSynchronousMethod = true)
  fun neverShrink(): Boolean {
    VideoManager.unregisterListener(VideoManager.pictureInPicture)
    return true
  }
}
