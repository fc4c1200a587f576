/*
 * Lists the conditions for closing an account and sends the request for it. The foot button passes
 * three gates in turn: requireSignIn has to agree, the alert from confirm has to be shown, and its
 * second button has to be pressed before deleteAccount sends anything. The mutation runs through
 * the screen's sender, whose isBusy disables the foot button and changes its title meanwhile.
 */
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { isForgotten } from '@/api/askInSession';
import { useSender } from '@/common/requests/useSender';
import { requireSignIn } from '@/common/requireSignIn';
import { colors, fontSize, space } from '@/common/theme';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { FootButton } from '../FootButton';
import { returnToGuide } from '../tab/signOutToGuide';

/**
 * A row is a title and, where there is one, an explanation; the last row has none, so its
 * explanation is undefined and just the title is drawn. The titles serve as React keys and have to
 * differ. The numbers on screen come from the position, so the row at place 0 is shown as 1 and
 * reordering renumbers them.
 */
const CONDITIONS = [
  ['账号处于安全状态', '你的账号没有被盗、被封等风险'],
  ['所有衣箱和商品都已归还', '你的账号中没有未归还的衣箱，没有待支付的商品'],
  ['信用账户财产结清', '你的信用账户中有费用待结算'],
  ['账号权限解除', '你的账号已解除与其他产品的授权登录或绑定关系'],
  ['账号无任何纠纷，包括投诉举报'],
];

function DeleteAccountContainer() {
  const sender = useSender();

  // The answer counts wherever she is by then. After a failure the button works again.
  const deleteAccount = () =>
    sender.mutate(
      SERVICE_TYPES.me.MUTATION_DESTORY_ME,
      { input: {} },
      {
        // A session that had ended before has opened the sign-in form.
        isDone: async () => !session.needsSignIn && (await isForgotten()),
        onDone: returnToGuide,
      },
    );

  // Sends nothing itself: the request hangs on the alert's second button. The highlighted look
  // belongs to cancelling, and the step that can't be undone gets the normal one.
  const confirm = () =>
    rootStores.modalStore.show(
      <CustomAlertView
        message="账号一旦注销成功后不支持恢复，请您谨慎操作"
        cancel={{ title: '取消', type: 'highLight' }}
        other={[{ title: '继续注销', type: 'normal', onClick: deleteAccount }]}
      />,
    );

  return (
    <TitledScreen title="注销账号">
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.text}>
          为保证你的账号和财产安全，在你提交的注销申请生效前，需同时满足以下条件：
        </Text>
        {CONDITIONS.map(([title, explanation], place) => (
          <View key={title}>
            <Text style={styles.title}>
              {place + 1}. {title}
            </Text>
            {!!explanation && <Text style={[styles.text, styles.faint]}>{explanation}</Text>}
          </View>
        ))}
      </ScrollView>
      <FootButton
        isOutlined
        title={sender.isBusy ? '申请中...' : '申请注销'}
        disabled={sender.isBusy}
        onPress={() => requireSignIn() && confirm()}
      />
    </TitledScreen>
  );
}

export default observer(DeleteAccountContainer);

const styles = StyleSheet.create({
  content: { padding: 20, gap: space.large },
  title: { fontSize: 15, fontWeight: '700', lineHeight: 26, color: colors.text },
  text: { fontSize: fontSize.body, lineHeight: 22, color: colors.textSoft },
  faint: { fontSize: 13, color: colors.textFaint },
});
