/*
 * Lists what goes back with a booked return, in up to three blocks: the free service, the
 * free-purchase items and the tote itself. Each block hangs on its own field of the BookedReturn,
 * so any of them can be absent without touching the others. The pickup view and the self-delivery
 * view both render this list below their own details.
 */
import { StyleSheet, View } from 'react-native';
import { space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { toteLook } from '../../parts/toteLook';
import { returnLook } from '../parts/returnLook';
import { FreePurchasePhoto, RentBanner, ToteReturnProductGrid } from '../parts/returnPictures';
import type { BookedReturn } from './bookedReturn';

const FREE_SERVICE_NOTES = [
  '1. 期间仍可变更选择，仓库将以实际寄回的衣位数为准',
  '2. raz租赁金50元/衣位，如果产生租赁金会在7天内给你发送费用通知',
  '3. 如果要归还，请保留完整吊牌并装入快递袋',
].join('\n');

/** What the parcel of a booked return must hold. */
export function ReturnItems({ booked }: { booked: BookedReturn }) {
  // freePurchaseItems is missing when no free purchase was booked and empty when nothing of it is
  // left to return; the length test below hides the block in both cases. returnedTote is null for
  // a return of free items alone, which drops the last block.
  const { tote, isOfTote, returnedTote, freeService, freePurchaseItems } = booked;
  // A return_slot_count of 0 reads as keeping the items; any other value, a missing one included,
  // reads as returning them. The rent banners come from the tote's own free service, which is the
  // record shown here only when the return is not of the tote.
  return (
    <>
      <View style={returnLook.gap} />
      <View style={[returnLook.section, styles.blocks]}>
        <View style={[toteLook.row, styles.head]}>
          <View style={styles.rule} />
          <Text style={returnLook.heading}>本次需归还</Text>
          <View style={styles.rule} />
        </View>
        {freeService && (
          <View style={styles.block}>
            <Text style={toteLook.title}>新衣箱raz</Text>
            <Text style={toteLook.note}>
              {freeService.return_slot_count === 0 ? '你已选择：留下raz' : '你已选择：归还raz'}
            </Text>
            <Text style={returnLook.hint}>{FREE_SERVICE_NOTES}</Text>
            {!isOfTote && (
              <RentBanner banners={tote.tote_free_service?.exempt_rent_scheduled_return_banners} />
            )}
          </View>
        )}
        {!!freePurchaseItems?.length && (
          <View style={styles.block}>
            <Text style={toteLook.title}>新衣箱vav</Text>
            <View style={styles.photos}>
              {freePurchaseItems.map(({ tote_product }) => (
                <FreePurchasePhoto key={tote_product?.id} product={tote_product?.product} />
              ))}
            </View>
          </View>
        )}
        {returnedTote && (
          <View style={styles.block}>
            <Text style={toteLook.title}>{freeService ? '待归还衣箱' : '归还衣箱'}</Text>
            <ToteReturnProductGrid tote={tote} />
          </View>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 20 },
  head: { justifyContent: 'center', gap: 12 },
  rule: { width: 28, height: 1, backgroundColor: '#d9d9d9' },
  block: { gap: space.small },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 7 },
});
