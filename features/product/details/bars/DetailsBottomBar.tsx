/*
 * Builds the bottom bars of a rental product from a closet button, a cart entry and an add button.
 * The add button's title and disabled state come from getStatusWithAddToToteCartButton, and its
 * busy state from isChanging. Both bars are observers, so they redraw when observable state read
 * during rendering changes. The adding itself is left to the addToTote prop.
 */
import { observer } from 'mobx-react';
import type { Ref } from 'react';
import { updateViewableItemStatus } from '@/common/viewability/viewabilityTracker';
import type { CartItem, ProductSize } from '@/features/tote-cart/kit/CartProduct';
import { isChanging } from '@/features/tote-cart/kit/changeCart';
import { ToteBoxIcon } from '@/features/tote-cart/kit/ToteBoxIcon';
import { getStatusWithAddToToteCartButton } from '@/features/tote-cart/kit/ToteCartRules';
import type { Maybe } from '@/stores/records';
import { BarClosetButton, getBarReport, type RentalBarProps } from './BarClosetButton';
import { Bar, BarButton, BarDivider } from './barParts';
import { CartEntry, type CartIconHandle } from './CartEntry';

/**
 * What both bars need to work out the add button; Props adds what the bar with the cart entry
 * needs besides.
 */
interface AddProps extends RentalBarProps {
  selectedSize: Maybe<ProductSize>;
  inToteProduct: Maybe<CartItem>;
  addToTote(): void;
}

interface Props extends AddProps {
  ref?: Ref<CartIconHandle>;
  /** With the add button. Without it the closet button fills the bar. */
  inSwap: boolean;
  /** She may use the tote cart. */
  displayCartEntry: boolean;
  /**
   * Passed on to BarButton, which marks itself busy for accessibility but stays tappable.
   */
  isAwaited: boolean;
  goShoppingCar(): void;
}

const getAddButton = ({ selectedSize, inToteProduct, product }: AddProps, title: string) =>
  getStatusWithAddToToteCartButton(selectedSize, inToteProduct, product, title);

/**
 * Busy is asked by size and not by product: a size with id 7 gives the key 'size 7', so choosing
 * another size asks about another key.
 */
const isAdding = ({ selectedSize }: AddProps) => isChanging(`size ${selectedSize?.id}`);

/** The member's bar. */
export const DetailsBottomBar = observer(({ ref, inSwap, displayCartEntry, ...props }: Props) => {
  // ref, inSwap and displayCartEntry are taken off above, and the rest stays whole because
  // getAddButton, isAdding and getBarReport each take it as one object.
  const { product, column } = props;
  const { buttonTitle, disabled } = getAddButton(props, '加入衣箱');

  // Starts the add and then records the tap. Nothing here waits for an outcome, so the record
  // tells that she tapped, not that the item got in.
  function add() {
    const { id } = product;
    props.addToTote();
    updateViewableItemStatus(id, { id, addToShoppingCar: true }, getBarReport(props));
  }

  // The two flags work separately: with inSwap but no displayCartEntry the add button is still
  // drawn, only disabled.
  return (
    <Bar>
      <BarClosetButton product={product} column={column} look={inSwap ? 'narrow' : 'wide'} />
      {displayCartEntry && (
        <>
          <BarDivider />
          <CartEntry ref={ref} title="下单" icon={<ToteBoxIcon />} onPress={props.goShoppingCar} />
        </>
      )}
      {inSwap && (
        <BarButton
          title={buttonTitle}
          disabled={disabled || !displayCartEntry}
          isAwaited={props.isAwaited}
          isBusy={isAdding(props)}
          onPress={add}
        />
      )}
    </Bar>
  );
});

/** For a product that is rented by itself. No screen places it at present. */
export const DetailsSingleBottomBar = observer((props: AddProps) => {
  // A tap here goes straight to addToTote, without the tracking record that the other bar adds.
  const { buttonTitle, disabled } = getAddButton(props, '租这件');
  return (
    <Bar>
      <BarClosetButton product={props.product} column={props.column} look="single" />
      <BarButton
        title={buttonTitle}
        disabled={disabled}
        isBusy={isAdding(props)}
        onPress={props.addToTote}
      />
    </Bar>
  );
});
