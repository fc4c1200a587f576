package cn.mivora.shell

import android.graphics.Typeface
import androidx.appcompat.app.AppCompatDelegate
import com.facebook.react.common.assets.ReactFontManager

/** What the app needs of Android before its script starts. */
fun setUpShell() {
  setUpNetworkClient()
  outliveNetworkFaults()
  // The app is always light. Else a dark phone draws its own bars for a dark one.
  AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_NO)
  // `Text` asks for the phone's own font by this name.
  ReactFontManager.getInstance().addCustomFont("phone", Typeface.DEFAULT)
}
