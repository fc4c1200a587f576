/*
 * Shows that the service is open, with its price and a help link, and starts closing it. Whether
 * closing is allowed is read from the customer store, as `can_apply_refund`. `close` first goes by
 * what the store holds; once that has been refused, it fetches the state anew and lets
 * `tryToClose` judge again. The ref `wasRefused` carries that from one tap to the next, and a
 * verdict that allows closing leads to the form that asks for a reason.
 */
import { observer } from 'mobx-react';
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { colors, space } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { Outcome } from '@/common/ui/layers/Outcome';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { updateFreeService } from '@/features/payments/kit/accountQueries';
import { rootStores } from '@/stores';
import { TextLink } from '../parts/TextLink';
import { CONTRACT_TYPE, getHelpType, LIGHT_NAME, useHeldType } from './parts/freeServiceTypes';
import { showFreeServiceError } from './parts/showFreeServiceError';

export default observer(function FreeServiceActiveContainer({
  navigation,
}: ScreenProps<'FreeServiceActive'>) {
  // With no held type both are undefined; the title is then empty and the price is left out.
  const { price, type } = useHeldType() ?? {};
  const helpType = getHelpType();
  const sender = useSender();
  // A ref, since just the tap handlers read it and nothing drawn depends on it.
  const wasRefused = useRef(false);

  function tryToClose() {
    // This also runs when a request ends, which may be after she has left; then it must not
    // navigate.
    if (!sender.isOpen) return;
    const verdict = rootStores.currentCustomerStore.freeService?.can_apply_refund;
    // A verdict that is not there counts as a refusal as well. Nothing is shown for it, but the
    // next tap fetches a new one.
    wasRefused.current = !verdict?.success;
    if (verdict?.success) navigation.navigate('CancelFreeService', { type });
    else if (verdict?.errors?.[0]) showFreeServiceError(navigation, verdict.errors[0]);
  }

  // Say the first tap is refused from the store: the flag is set and the error shown. The second
  // tap updates the store and then runs `tryToClose`; if the way is clear now, the flag is reset
  // and the form opens.
  function close() {
    if (!wasRefused.current) return tryToClose();
    // She may have cleared the way since. After a failure her next tap asks again.
    sender.send<void>((answer, fail) => updateFreeService().then(answer, fail), {
      onDone: tryToClose,
    });
  }

  // The deposit text is also what an unknown type would get, so the title is used below just when
  // there is a type.
  const title = type === CONTRACT_TYPE ? '你已开通raz服务' : '已开通raz，已缴纳raz押金';
  // Each `require` has its path written out, because the bundler resolves images from literal
  // paths and cannot follow a computed one.
  const picture =
    helpType === LIGHT_NAME
      ? require('@/assets/images/free_service/opened_light.webp')
      : require('@/assets/images/free_service/opened.webp');

  return (
    <TitledScreen title="raz">
      <ScrollView>
        <Outcome title={type ? title : ''}>
          {!!price && <Text style={styles.price}>{price}</Text>}
          <AppImage source={picture} description="raz服务介绍" style={styles.picture} />
          <TextLink
            title="使用帮助"
            icon="question-circle"
            style={styles.help}
            onPress={() => navigation.navigate('FreeServiceHelp', { type: helpType })}
          />
        </Outcome>
      </ScrollView>
      <ActionBar>
        <ActionButton title="关闭raz" isOutlined onPress={close} />
      </ActionBar>
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  price: { marginTop: space.small, fontSize: 36, fontWeight: '700', color: colors.text },
  picture: { width: scaleSize(303), height: scaleSize(274), marginTop: space.large },
  help: { gap: 4, marginVertical: space.large },
});
