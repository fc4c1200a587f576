import { createContext, type Ref, use } from 'react';
import { View, type ViewProps } from 'react-native';

const CaptureContext = createContext(false);

export const useIsCaptured = () => use(CaptureContext);

/** A view for `captureView`: the pictures in it are drawn so that a phone can capture them. */
export function CapturedView(props: ViewProps & { ref: Ref<View> }) {
  return (
    <CaptureContext value>
      <View {...props} collapsable={false} />
    </CaptureContext>
  );
}
