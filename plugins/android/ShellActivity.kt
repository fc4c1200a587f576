package cn.mivora.shell

import android.content.Intent
import android.os.Build
import android.os.Bundle
import android.util.Log
import android.view.MotionEvent
import android.widget.Toast
import com.facebook.react.ReactActivity

/** How the photo editor answers when it can't read a photo. */
private const val EDITOR_FAILED = 204
private const val EDITOR_RESULT = "CROP_IMAGE_EXTRA_RESULT"

/** From the list of open apps the system opens one that has ended as it was opened before. */
internal val Intent.isRepeated
  get() = flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0

/** What the app's one activity, which is generated, does beyond the toolkit's. */
abstract class ShellActivity : ReactActivity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    // On these versions the launch picture would stay for good if she leaves before the first screen, as its
    // package then forgets to remove it. Without the package's animation the system does.
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.clearOnExitAnimationListener()
    }
  }

  /** Unlike `onCreate`, from which the generated class keeps it, this one gets the saved state. */
  override fun onPostCreate(savedInstanceState: Bundle?) {
    super.onPostCreate(savedInstanceState)
    // Else she lands on a link's page again whenever the system has ended the app behind another.
    if (savedInstanceState != null || intent.isRepeated) intent = Intent()
  }

  override fun onNewIntent(intent: Intent) {
    // While the script isn't running yet, what comes here is found nowhere else.
    setIntent(intent)
    super.onNewIntent(intent)
  }

  override fun dispatchTouchEvent(event: MotionEvent): Boolean =
    try {
      super.dispatchTouchEvent(event)
    } catch (failure: IllegalArgumentException) {
      // With two fingers on it, the system's scroll view may look for one that has left.
      Log.w("ShellActivity", failure)
      true
    }

  override fun onActivityResult(requestCode: Int, resultCode: Int, data: Intent?) {
    val isUnreadable = resultCode == EDITOR_FAILED && data?.hasExtra(EDITOR_RESULT) == true
    if (isUnreadable) Toast.makeText(this, "照片无法读取，请换一张", Toast.LENGTH_LONG).show()
    // The photo package expects a picture in every other answer, and ends the app without one.
    super.onActivityResult(requestCode, if (isUnreadable) RESULT_CANCELED else resultCode, data)
  }

  /** Else "back" on the home would end the app: the system only keeps what an icon opens directly. */
  override fun invokeDefaultOnBackPressed() {
    if (!moveTaskToBack(true)) super.invokeDefaultOnBackPressed()
  }
}
