/*
 * Lets her put product stickers on the photos of a post and hands the tagged copies back to the
 * form. The photos sit in local state: taps in the product bar, moved stickers and steps to
 * another photo all pass through setPhotos. The next-step button checks that something is tagged
 * and that no stickers overlap, then closes the screen and calls updateStickers. Leaving with
 * photos just picked asks first, and confirming that calls renounceTagging, with which the form
 * drops them again.
 */
import compact from 'lodash/compact';
import uniqBy from 'lodash/uniqBy';
import { observer } from 'mobx-react';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { useGuide } from '@/common/guides/useGuide';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { useLeaveQuestion } from '@/common/ui/layers/useLeaveQuestion';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { isPlatformRole } from '../kit/isPlatformRole';
import type { DraftPhoto, DraftSticker, TaggedProduct } from './DraftPhoto';
import { Confirmation } from './form/Confirmation';
import { getRelatedProducts, groupByKind } from './postRules';
import { ProductBar } from './tagging/ProductBar';
import { TaggingComponent } from './tagging/TaggingComponent';
import { findOverlaps, MOST_STICKERS, stickerAtCentre } from './tagging/taggingRules';

/** Works on copies: the form learns of the stickers only when she hands them back. */
export default observer(function TaggingCustomerPhotosContainer({
  navigation,
  route: { params },
}: ScreenProps<'TaggingCustomerPhotos'>) {
  const { appStore, currentCustomerStore, guideStore, modalStore } = rootStores;
  const ownProduct = params.toteProduct?.product;
  const isStylist = isPlatformRole(currentCustomerStore.role);

  /** A photo gets the post's own product when she first comes to it. */
  const visit = (all: readonly DraftPhoto[], ...places: number[]) =>
    all.map((photo, place) =>
      ownProduct && !photo.stickers && places.includes(place)
        ? { ...photo, stickers: [stickerAtCentre(ownProduct)] }
        : photo,
    );

  const [index, setIndex] = useState(params.index ?? 0);
  // Photo 0 and the one opened get the product at once; the others wait until onChangeIndex
  // reaches them. An emptied list counts as visited, so a sticker she has removed doesn't come
  // back.
  const [photos, setPhotos] = useState(() => visit(params.photos, 0, index));
  const [found, setFound] = useState(() => getRelatedProducts(params.photos));
  // A ref and not state, as the leave question must see the new value at once, before another
  // render.
  const isDone = useRef(false);
  const stickers = photos[index]?.stickers ?? [];
  // One sticker on one photo is enough to go on.
  const hasStickers = photos.some((photo) => photo.stickers?.length);
  const ofTote = compact([ownProduct, ...(params.toteProducts ?? []).map((item) => item.product)]);
  // uniqBy keeps the first of equal ids, so a found product that is in the tote too shows once, in
  // its tote place.
  const products = uniqBy([...groupByKind(ofTote), ...(isStylist ? found : [])], 'id');

  useGuide(
    'TaggingCustomerPhotos',
    () =>
      !guideStore.taggingCustomerPhotosGuideShowed && {
        column: 'TaggingCustomerPhotos',
        onFinishedGuide() {
          guideStore.taggingCustomerPhotosGuideShowed = true;
        },
      },
  );

  function changeStickers(change: (before: readonly DraftSticker[]) => DraftSticker[]) {
    // Built from the latest list, so that two changes before a render don't lose one another.
    setPhotos((all) =>
      all.map((photo, place) =>
        place === index ? { ...photo, stickers: change(photo.stickers ?? []) } : photo,
      ),
    );
  }

  function toggle(product: TaggedProduct) {
    // Filtering doubles as the test: if one fell out, the product was tagged and this tap removes
    // it. The limit is checked after that, so a full photo can still lose a sticker.
    const others = stickers.filter((sticker) => sticker.product.id !== product.id);
    if (others.length < stickers.length) changeStickers(() => others);
    else if (others.length >= MOST_STICKERS) appStore.showToastWithOpacity('你最多只能标记6个单品');
    else changeStickers(() => [...others, stickerAtCentre(product)]);
  }

  function handBack() {
    const overlaps = findOverlaps(photos);
    if (!hasStickers) {
      appStore.showToastWithOpacity('请标记照片中搭配的单品');
    } else if (overlaps.length > 0) {
      modalStore.show(
        <CustomAlertView
          message={`照片${overlaps.join('、')}中单品标签中重叠了\n请拖拽到合理的位置后提交`}
          cancel={{ title: '去拖拽标签', type: 'highLight' }}
        />,
      );
    } else {
      AnalyticsTracker.onEvent({ id: 'photos_tag_success' });
      // Set before goBack, so that the leave question finds nothing to ask.
      isDone.current = true;
      navigation.goBack();
      params.updateStickers?.(photos);
    }
  }

  // Newly picked photos go with this screen.
  useLeaveQuestion(
    () => !!params.renounceTagging && !isDone.current,
    (leave) => (
      <Confirmation
        message="现在退出将会丢失刚选的照片"
        onConfirm={() => {
          leave();
          params.renounceTagging?.();
        }}
      />
    ),
  );

  const search = () =>
    navigation.push('SearchProduct', {
      selectedProducts: products,
      // Adds to the bar only; the sticker comes when she taps the product there.
      onSelectedProductsChanged: (product) => setFound((before) => [...before, product]),
    });

  return (
    <TitledScreen
      title={`关联单品(${index + 1}/${photos.length})`}
      hasBottomLine={false}
      rightBarButtonItem={
        <SmallButton
          title="下一步"
          look="filled"
          style={[styles.next, !hasStickers && styles.grey]}
          onPress={handBack}
        />
      }
    >
      <TaggingComponent
        photos={photos}
        index={index}
        updateSticker={(moved) =>
          changeStickers((before) =>
            before.map((sticker) => (sticker.product.id === moved.product.id ? moved : sticker)),
          )
        }
        onChangeIndex={(place) => {
          setIndex(place);
          setPhotos((all) => visit(all, place));
        }}
      />
      <ProductBar
        products={products}
        lockProduct={ownProduct}
        stickers={stickers}
        didSelectedItem={toggle}
        appendProduct={isStylist ? search : undefined}
      />
    </TitledScreen>
  );
});

/**
 * The grey button still takes taps: handBack then answers with a toast.
 */
const styles = StyleSheet.create({
  next: { position: 'absolute', right: 15, width: 60 },
  grey: { borderColor: '#ccc', backgroundColor: '#ccc' },
});
