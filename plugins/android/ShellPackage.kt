package cn.mivora.shell

import android.os.Build
import com.facebook.fbreact.specs.NativePlatformConstantsAndroidSpec
import com.facebook.react.BaseReactPackage
import com.facebook.react.bridge.NativeModule
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.module.model.ReactModuleInfo
import com.facebook.react.module.model.ReactModuleInfoProvider
import com.facebook.react.modules.systeminfo.ReactNativeVersion

private const val CONSTANTS = NativePlatformConstantsAndroidSpec.NAME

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

/** Our own modules. The first takes the place of one that reads her phone before she has agreed. */
class ShellPackage : BaseReactPackage() {
  override fun getModule(name: String, reactContext: ReactApplicationContext): NativeModule? =
    when (name) {
      CONSTANTS -> PlatformConstants(reactContext)
      FILMS -> FilmsModule(reactContext)
      else -> null
    }

  override fun getReactModuleInfoProvider() = ReactModuleInfoProvider {
    listOf(CONSTANTS, FILMS).associateWith { name ->
      ReactModuleInfo(
        name = name,
        className = name,
        canOverrideExistingModule = true,
        needsEagerInit = false,
        isCxxModule = false,
        // The toolkit generates code for these alone.
        isTurboModule = name == CONSTANTS,
      )
    }
  }
}
