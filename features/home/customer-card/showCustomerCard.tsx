import type { ReactElement } from 'react';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { rootStores } from '@/stores';
import type { CustomerCard } from '@/stores/app/PopupsStore';
import { CustomerCardPanel } from './CustomerCardPanel';
import { getValidCustomerCard } from './customerCards';

/** False for a card that the app doesn't know. */
export function showCustomerCard({ card_code, tote }: CustomerCard, navigation: AppNavigation) {
  const { panelStore } = rootStores;
  const { isValid, config } = getValidCustomerCard(card_code);
  if (!card_code || !isValid) return false;

  const content: ReactElement = (
    <CustomerCardPanel
      key={card_code}
      code={card_code}
      tote={tote}
      navigation={navigation}
      // Only this card: another panel may have taken its place.
      onClose={() => panelStore.hide(content)}
    />
  );
  panelStore.show(content, config);
  return true;
}
