/*
 * Answers common questions about password-free payment and lets a member who got stuck try signing
 * again. The questions come from the contract texts, while signing goes through useSigning, which
 * starts the request and looks up the result when she returns. The openFreeService flag from the
 * route goes into the signing request and also decides where she lands afterwards.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomerService } from '@/common/customerService/CustomerService';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, fontSize, space } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { Awaited } from '@/common/ui/layers/Awaited';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { useNeeded } from '@/common/useNeededAnswer';
import { askContractTexts } from './contractTexts';
import { useSigning } from './useSigning';
import { ContractIntroItem } from './views/ContractIntroItem';

export default function OpenQuestionsContainer({
  navigation,
  route,
}: ScreenProps<'OpenQuestions'>) {
  // The route may come without params, and a missing flag counts as false.
  const openFreeService = !!route.params?.openFreeService;
  // askContractTexts gives null when her subscription names no document, so `found` can't be taken
  // for granted. Until it is there, Awaited stands in place of the list.
  const answer = useNeeded(askContractTexts);

  const signing = useSigning({
    navigation,
    openFreeService,
    // Runs from the lookup's poll, after the store has been updated with the contract, so the next
    // screen can already read it.
    onSigned: () =>
      openFreeService ? navigation.navigate('OpenFreeServiceSuccessful') : navigation.goBack(),
  });

  // The action bar sits outside the scroll view and stays in reach however long the answers are.
  // The button for going on gets the same sender that signing.start runs its request through.
  return (
    <TitledScreen>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <AppImage
            source={require('@/assets/images/payments/contract_help.svg')}
            style={styles.picture}
          />
          <View>
            <Text style={styles.title}>开通有疑问？</Text>
            <Text style={styles.subtitle}>OPENING OBSTACLES</Text>
          </View>
        </View>
        <Text style={styles.heading}>免密支付常见问题</Text>
        {answer.found ? (
          answer.found.questions.map(({ title, description }, place) => (
            <ContractIntroItem key={place} title={title} description={description} />
          ))
        ) : (
          <Awaited answer={answer} />
        )}
      </ScrollView>
      <ActionBar>
        <ActionButton
          isOutlined
          title="咨询客服"
          onPress={() => CustomerService.toCustomerService()}
        />
        <ActionButton title="继续开通" sender={signing.sender} onPress={signing.start} />
      </ActionBar>
    </TitledScreen>
  );
}

/**
 * The bottom padding keeps the last answer clear of the action bar when scrolled to the end.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 50 },
  header: { padding: space.large, flexDirection: 'row', alignItems: 'center', gap: 14 },
  picture: { width: 39, height: 38 },
  title: { fontSize: 22, color: colors.textSoft },
  subtitle: { fontSize: 10, letterSpacing: 1, color: colors.textFaint },
  heading: {
    marginHorizontal: space.large,
    marginVertical: space.small,
    fontSize: fontSize.title,
    fontWeight: '700',
    color: colors.text,
  },
});
