/*
 * Joins the cart's screen together: the hooks for opening, submission and guide run here, and
 * `CartContents` gets their results to draw.
 */
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ReleaseWhenBuried } from '@/common/ui/pictures/ReleaseWhenBuried';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { CartContents } from './CartContents';
import { useCartGuide } from './useCartGuide';
import { useCartOpening } from './useCartOpening';
import { useSubmission } from './useSubmission';

export default function ShoppingCarContainer({ navigation, route }: ScreenProps<'ShoppingCar'>) {
  const opening = useCartOpening(navigation);
  const submission = useSubmission(navigation);
  // The guide is told that the cart is there only once the opening has found one.
  useCartGuide(opening.answer.status === 'found');

  const goTotes = () => navigation.navigate('Totes');
  // With this route parameter the back button leads to the totes; otherwise `undefined` leaves
  // going back to `TitledScreen`.
  const isFirstTote = !!route.params?.goTotes;

  return (
    <TitledScreen title="新衣箱" onBack={isFirstTote ? goTotes : undefined}>
      <ReleaseWhenBuried>
        <CartContents navigation={navigation} {...opening} submission={submission} />
      </ReleaseWhenBuried>
    </TitledScreen>
  );
}
