package cn.mivora.shell

import com.facebook.react.internal.featureflags.ReactNativeFeatureFlags
import com.facebook.react.internal.featureflags.ReactNativeNewArchitectureFeatureFlagsDefaults

/** Faults of the toolkit that end the app, and that a flag of its own switches off. */
private class ToolkitFlags : ReactNativeNewArchitectureFeatureFlagsDefaults() {
  /** A tap on a form's field may look for the next one in a tree that a redraw has freed. */
  override fun enableCustomFocusSearchOnClippedElementsAndroid() = false

  /** So may whoever else looks something up in that tree. */
  override fun fixFindShadowNodeByTagRaceCondition() = true

  /** A redraw may change a view inside one that it has yet to make. */
  override fun fixDifferentiatorParentTagForUnflattenCase() = true
}

/** Comes right after `loadReactNative`, which fails if others have set the flags before it. */
fun setToolkitFlags() {
  ReactNativeFeatureFlags.dangerouslyForceOverride(ToolkitFlags())
}
