/*
 * Shows two fixed notes on keeping and returning bought garments.
 */
import { Notes } from '../checkout/Section';

const LINES = [
  '1、购买成功后将此商品留下，其余商品随衣箱归还 ',
  '2、本平台所有商品皆为特殊商品，购买后不支持退换',
];

export function PurchaseNotes() {
  return <Notes title="购买说明" lines={LINES} />;
}
