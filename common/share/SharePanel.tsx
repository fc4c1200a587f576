import { observer } from 'mobx-react';
import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { rootStores } from '@/stores';
import { guideTarget } from '../guides/guideTargets';
import { colors, fontSize, space } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { Text } from '../ui/text/Text';
import { ShareButton } from './ShareButton';
import type { ShareChannel, ShareContent } from './ShareContent';
import { ShareTitle } from './ShareTitle';
import { reportShare, shareToWechat } from './shareToWechat';

export interface SharePanelProps extends ShareContent {
  /** The title promises no reward. */
  notShowRerralTitle?: boolean;
  hideTitle?: boolean;
  hideCancel?: boolean;
  /** Replaces the panel's own. */
  style?: StyleProp<ViewStyle>;
  /** Captures the picture to share, or never calls back. With it the panel stays open. */
  getViewShotImage?: (onCaptured: (path: string) => void) => void;
  /** Offered only beside `getViewShotImage`. */
  savePhoto?: () => void;
  /** Draws under the buttons. */
  renderContentView?: () => ReactNode;
  onPress?: (channel: ShareChannel) => void;
  /** Runs when one of its buttons closes the panel, whether she shared or not. */
  cancel?: () => void;
  /** Runs when the panel goes away, in whichever way. */
  onPressShareButton?: () => void;
  /** `OverlayPanel` draws it above the panel: a poster, which sets `shareImageUri` when ready. */
  component?: ReactNode;
}

const CHANNELS: ShareChannel[] = ['Friends', 'Groups', 'Timeline'];
const DOUBLE_TAP_MS = 500;

/** Everything that the app shares goes to WeChat through this. For `panelStore`, or inside a screen. */
export const SharePanel = observer((props: SharePanelProps) => {
  const { panelStore } = rootStores;
  const { getViewShotImage, savePhoto } = props;
  const awaitsPoster = props.type === 'imageFile' && !panelStore.shareImageUri && !getViewShotImage;
  const lastTapAt = useRef(0);

  const onGone = useRef(props.onPressShareButton);
  onGone.current = props.onPressShareButton;
  useEffect(
    () => () => {
      onGone.current?.();
      panelStore.shareImageUri = null;
    },
    [panelStore],
  );

  // The buttons can still be reached while the panel slides out, or a capture is under way.
  const once = (action: () => void) => () => {
    if (panelStore.panel?.isClosing || Math.abs(Date.now() - lastTapAt.current) < DOUBLE_TAP_MS)
      return;
    lastTapAt.current = Date.now();
    action();
  };

  function close() {
    panelStore.hide();
    props.cancel?.();
  }

  function share(channel: ShareChannel) {
    reportShare(props, channel);
    props.onPress?.(channel);
    if (getViewShotImage) {
      getViewShotImage((path) => path && shareToWechat(props, channel, path));
    } else {
      shareToWechat(props, channel);
      close();
    }
  }

  return (
    <View {...guideTarget('share panel')} style={props.style ?? styles.panel}>
      {!props.hideTitle && (
        <ShareTitle isPlain={props.notNeedReferral || props.notShowRerralTitle} />
      )}
      <View style={styles.buttons}>
        {CHANNELS.map((channel) => (
          <ShareButton
            key={channel}
            kind={channel}
            disabled={awaitsPoster}
            onPress={once(() => share(channel))}
          />
        ))}
        {savePhoto && getViewShotImage && <ShareButton kind="Save" onPress={once(savePhoto)} />}
      </View>
      {props.renderContentView?.()}
      {!props.hideCancel && (
        <Touchable style={styles.cancel} onPress={once(close)}>
          <Text style={styles.cancelText}>取消</Text>
        </Touchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { paddingTop: space.small, backgroundColor: colors.white },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 15 },
  cancel: {
    height: 50,
    marginTop: space.small,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
  cancelText: { fontSize: fontSize.large, color: colors.textSoft },
});
