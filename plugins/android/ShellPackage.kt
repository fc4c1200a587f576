package cn.mivora.shell

import android.os.Build
import com.facebook.fbreact.specs.NativePlatformConstantsAndroidSpec
import com.facebook.react.BaseReactPackage
import com.facebook.react.bridge.NativeModule
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.module.model.ReactModuleInfo
import com.facebook.react.module.model.ReactModuleInfoProvider
import com.facebook.react.modules.systeminfo.ReactNativeVersion

private const val NAME = NativePlatformConstantsAndroidSpec.NAME

/** The script asks for these as it starts. The toolkit's own module also reads the serial number. */
private class PlatformConstants(context: ReactApplicationContext) :
  NativePlatformConstantsAndroidSpec(context) {
  override fun getTypedExportedConstants(): Map<String, Any?> =
    mapOf(
      "Version" to Build.VERSION.SDK_INT,
      "Release" to Build.VERSION.RELEASE,
      "Manufacturer" to Build.MANUFACTURER,
      "Brand" to Build.BRAND,
      "Model" to Build.MODEL,
      "Fingerprint" to "",
      "Serial" to "",
      "isTesting" to false,
      "reactNativeVersion" to ReactNativeVersion.VERSION,
      "uiMode" to "normal",
    )

  override fun getAndroidID() = ""
}

/** Takes the place of modules that read her phone before she has agreed. */
class ShellPackage : BaseReactPackage() {
  override fun getModule(name: String, reactContext: ReactApplicationContext): NativeModule? =
    if (name == NAME) PlatformConstants(reactContext) else null

  override fun getReactModuleInfoProvider() = ReactModuleInfoProvider {
    val info =
      ReactModuleInfo(
        name = NAME,
        className = NAME,
        canOverrideExistingModule = true,
        needsEagerInit = false,
        isCxxModule = false,
        isTurboModule = true,
      )
    mapOf(NAME to info)
  }
}
