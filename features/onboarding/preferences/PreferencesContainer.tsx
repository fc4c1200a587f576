/*
 * Shows the two preference tabs and, below them, the form whose page they select. Only the index
 * changes with a tab, so the form stays mounted and keeps unsaved choices on both pages. It is an
 * observer because the customer's id, which keys the form, can change while the screen is open.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DottedTab } from '@/common/ui/buttons/DottedTab';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { PreferencesForm } from './PreferencesForm';

/**
 * The order has to match the pages inside PreferencesForm: place 0 is what she likes, place 1 what
 * she doesn't.
 */
const TABS = ['喜欢', '不喜欢'];

function PreferencesContainer() {
  const [index, setIndex] = useState(0);
  const { id } = rootStores.currentCustomerStore;
  return (
    <TitledScreen title="偏好" hasBottomLine={false}>
      <View role="tablist" style={styles.tabs}>
        {TABS.map((title, place) => (
          <DottedTab
            key={title}
            title={title}
            isSelected={place === index}
            style={styles.tab}
            onSelect={() => setIndex(place)}
          />
        ))}
      </View>
      {/* It begins anew with what she has saved, once she signs in here. */}
      <PreferencesForm key={id} index={index} />
    </TitledScreen>
  );
}

export default observer(PreferencesContainer);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'space-evenly' },
  tab: { width: 96, height: 48, gap: 4 },
});
