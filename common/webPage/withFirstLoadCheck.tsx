/*
 * Holds a platform's web view back until its first address has been put to onShouldStartLoad. The
 * inner component keeps the verdict in state and draws nothing before it. The outer one keys it by
 * address, so a changed address mounts it anew, unapproved, and is asked about again.
 */
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWebLink } from '../links/isWebLink';
import { colors } from '../theme';
import { PageFailure } from '../ui/layers/PageFailure';
import type { WebViewProps } from './WebView.types';

export type CheckedWebViewProps = Omit<WebViewProps, 'source' | 'style'> & {
  uri: string;
  wayBack?: string[];
};

/** Draws a web view only once its first address has passed: Android's doesn't ask about that one. */
export function withFirstLoadCheck(PlatformView: ComponentType<CheckedWebViewProps>) {
  function FirstLoad(props: CheckedWebViewProps) {
    const { uri, onShouldStartLoad, onLoadEnd } = props;
    const [isAllowed, setAllowed] = useState(false);

    const check = useEffectEvent(() => {
      // No web view is drawn for such an address, so nothing else would report the end of loading.
      // Without a callback to ask, a web link passes.
      if (!isWebLink(uri)) onLoadEnd?.();
      else setAllowed(onShouldStartLoad?.({ url: uri, isTopFrame: true }) ?? true);
    });
    useEffect(() => check(), []);

    if (!isWebLink(uri)) return <PageFailure />;
    return isAllowed && <PlatformView {...props} />;
  }

  return function WebView({ source, style, ...props }: WebViewProps) {
    return (
      <View style={[styles.box, style]}>
        <FirstLoad key={source.uri} {...source} uri={source.uri ?? ''} {...props} />
      </View>
    );
  };
}

const styles = StyleSheet.create({
  box: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
});
