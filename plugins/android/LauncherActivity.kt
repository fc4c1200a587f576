package cn.mivora.shell

import android.app.Activity
import android.content.Intent
import android.os.Bundle
import cn.mivora.app.MainActivity

/**
 * What the app's icon opens. There is only ever one `MainActivity`, so opening that would close the
 * photo picker, or the payment, from which she has gone to the home screen. This one just uncovers it.
 */
class LauncherActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    if (isTaskRoot) {
      val main = Intent(this, MainActivity::class.java)
      // A tapped notification may open the app by this way too, and says by its extras what it was about.
      if (!intent.isRepeated) main.putExtras(intent)
      startActivity(main)
    }
    finish()
  }
}
