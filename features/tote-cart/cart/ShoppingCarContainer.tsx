import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ReleaseWhenBuried } from '@/common/ui/pictures/ReleaseWhenBuried';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useBackKey } from '@/common/useBackKey';
import { CartContents } from './CartContents';
import { useCartGuide } from './useCartGuide';
import { useCartOpening } from './useCartOpening';
import { useSubmission } from './useSubmission';

export default function ShoppingCarContainer({ navigation, route }: ScreenProps<'ShoppingCar'>) {
  const opening = useCartOpening(navigation);
  const submission = useSubmission(navigation);
  useCartGuide(opening.answer.status === 'found');

  function goBack() {
    if (route.params?.goTotes) navigation.navigate('Totes');
    else navigation.goBack();
    return true;
  }
  useBackKey(goBack);

  return (
    <TitledScreen title="新衣箱" onBack={goBack}>
      <ReleaseWhenBuried>
        <CartContents navigation={navigation} {...opening} submission={submission} />
      </ReleaseWhenBuried>
    </TitledScreen>
  );
}
