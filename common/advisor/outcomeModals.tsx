/*
 * Draws the dialogs that follow a request for the advisor's message: one says where to find the
 * message, the other offers the advisor page instead. Both put their content into the same
 * wrapper, which adds the backdrop, the card and the close button. None of them hides itself; they
 * call `onClose` and leave the rest to the caller.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AdvisorConfig } from '@/stores/app/CopyWritingStore';
import { colors, fontSize, space } from '../theme';
import { Button } from '../ui/buttons/Button';
import { Touchable } from '../ui/buttons/Touchable';
import { Backdrop } from '../ui/layers/Backdrop';
import { Icon } from '../ui/pictures/Icon';
import { Text } from '../ui/text/Text';

const SUCCESS_SHOWS_MS = 10_000;

/**
 * Without `config` the title and name come out empty, which leaves 【】 in the text.
 */
interface Props {
  config?: AdvisorConfig;
  onClose: () => void;
}

// Without a config she still learns what happened.
const nameAdvisor = (config?: AdvisorConfig) =>
  `${config?.title ?? ''}【${config?.advisor_name ?? ''}】`;

export function SubscribeModalWrapper({
  onClose,
  children,
}: PropsWithChildren<Pick<Props, 'onClose'>>) {
  return (
    <Backdrop>
      <View style={styles.card}>
        {children}
        <Touchable aria-label="关闭" style={styles.close} onPress={onClose}>
          <Icon name="close" size={24} color={colors.textFaint} />
        </Touchable>
      </View>
    </Backdrop>
  );
}

/** Closes by itself after a while. */
export function SubscribeMessageSuccessMadal({ config, onClose }: Props) {
  useEffect(() => {
    // A new `onClose` starts the ten seconds afresh, so the caller should keep the same function
    // for as long as the dialog is up. The cleanup stops the timer when she closes the dialog
    // first, or `onClose` would be called again later.
    const timer = setTimeout(onClose, SUCCESS_SHOWS_MS);
    return () => clearTimeout(timer);
  }, [onClose]);

  return (
    <SubscribeModalWrapper onClose={onClose}>
      <View>
        <Text style={styles.text}>给你发送了一条微信消息，请</Text>
        <Text style={styles.text}>进入【微信】—【服务通知】</Text>
        <Text style={styles.text}>添加你的{nameAdvisor(config)}</Text>
      </View>
      <Button title="我知道了" onPress={onClose} />
    </SubscribeModalWrapper>
  );
}

/**
 * The button calls `gotoSubscribeWebpage` and not `onClose`, so that callback has to take the
 * dialog away too.
 */
export function DisableSubscribeMessageModal({
  config,
  onClose,
  gotoSubscribeWebpage,
}: Props & { gotoSubscribeWebpage: () => void }) {
  return (
    <SubscribeModalWrapper onClose={onClose}>
      <Text style={styles.text}>
        很抱歉，无法给你发送微信消息，你可以选择主动去添加{nameAdvisor(config)}微信
      </Text>
      <Button title="主动添加时尚顾问" onPress={gotoSubscribeWebpage} />
    </SubscribeModalWrapper>
  );
}

/**
 * The card's top padding of 44 is the height of the close button, 10 + 24 + 10, so the content
 * starts below it.
 */
const styles = StyleSheet.create({
  card: {
    width: 250,
    minHeight: 100,
    gap: 20,
    padding: space.large,
    paddingTop: 44,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  close: { position: 'absolute', top: 0, right: 0, padding: 10 },
  text: { fontSize: fontSize.body, lineHeight: 24, color: colors.text, textAlign: 'center' },
});
