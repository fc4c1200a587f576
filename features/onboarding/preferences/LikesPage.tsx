import xor from 'lodash/xor';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { rootStores } from '@/stores';
import { AttributePreferences } from '../kit/AttributePreferences';
import { ProfileScroll } from '../kit/ProfileScroll';
import { usePreferenceSaver } from './usePreferenceSaver';

/** The kinds of garment that she likes. */
export const LikesPage = observer(function LikesPage() {
  const { currentCustomerStore: customer } = rootStores;
  const [atOpening] = useState(() =>
    customer.attribute_preferences.flatMap(({ name }) => name ?? []),
  );
  const [preferences, setPreferences] = useState(atOpening);
  const { save, hasSaved, sender } = usePreferenceSaver();
  const canSave = preferences.length > 0 && (hasSaved || xor(preferences, atOpening).length > 0);

  const saveLikes = () =>
    save(SERVICE_TYPES.me.MUTAITON_UPDATE_ATTRIBUTE_PREFERENCES, { input: { preferences } }, () => {
      customer.attribute_preferences = preferences.map((name) => ({ name }));
    });

  return (
    <>
      <ProfileScroll>
        <AttributePreferences
          defaultTypes={atOpening}
          didSelectedType={setPreferences}
          style={[styles.grid, sender.isBusy && styles.locked]}
        />
      </ProfileScroll>
      <ActionBar>
        <ActionButton title="保存" disabled={!canSave} sender={sender} onPress={saveLikes} />
      </ActionBar>
    </>
  );
});

const styles = StyleSheet.create({
  grid: { marginTop: 12 },
  locked: { pointerEvents: 'none' },
});
