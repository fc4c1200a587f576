/*
 * Tells her that she has no tote at hand, and offers the way to the cart when the customer store
 * allows it. It takes no props: the store alone decides on the button.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';

/**
 * The observer is needed because displayCartEntry is read while rendering; without it the button
 * wouldn't follow a later change in the store.
 */
export const ToteEmpty = observer(() => {
  const navigation = useNavigation();
  // The \n in the text splits it into two centred lines.
  return (
    <View style={styles.block}>
      <AppImage
        source={require('@/assets/images/tote_tab/empty_tote.webp')}
        style={styles.picture}
      />
      <Text style={styles.text}>{'你的手上暂无衣箱\n快去新衣箱下单吧'}</Text>
      {!!rootStores.currentCustomerStore.displayCartEntry && (
        <Button title="去下单" onPress={() => navigation.navigate('ShoppingCar')} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 20, paddingTop: 72, paddingBottom: 48 },
  picture: { width: scaleSize(180), height: scaleSize(170) },
  text: { fontSize: fontSize.body, lineHeight: 24, textAlign: 'center', color: colors.textSoft },
});
