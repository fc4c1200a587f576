/*
 * Wraps a header's rows in a white view, with the usual title row above them unless hasTitle is
 * false. The switch and the bubble hang on one condition, so the bubble is never placed without
 * the switch.
 */
import { observer } from 'mobx-react';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { rootStores } from '@/stores';
import { colors } from '../../../theme';
import { FitFirstGuideBubble } from '../FitFirstGuideBubble';
import { FitFirstSwitch } from '../FitFirstSwitch';
import type { FilterHeaderProps } from './FilterHeaderProps';
import { ListTitle, TitleRow } from './TitleRow';

/** A header's rows under the usual title, which offers fit-first to a member among clothing. */
export const HeaderFrame = observer((props: PropsWithChildren<FilterHeaderProps>) => {
  const { hasTitle = true, filterType } = props;
  // The title is part of the condition because the switch sits in its row: with hasTitle false,
  // even a valid subscriber's clothing list gets neither the switch nor the bubble.
  const showSwitch =
    hasTitle && filterType === 'clothing' && rootStores.currentCustomerStore.isValidSubscriber;

  return (
    <View style={[styles.header, props.style]} onLayout={props.onLayout}>
      {hasTitle && (
        <TitleRow openFilterView={props.openFilterView}>
          <ListTitle />
          {showSwitch && (
            <FitFirstSwitch
              isOn={!!props.isOnFitFirstSwitch}
              onToggle={props.onToggleFitFirstSwitch}
              style={styles.switch}
            />
          )}
        </TitleRow>
      )}
      {props.children}
      {showSwitch && <FitFirstGuideBubble style={styles.bubble} />}
    </View>
  );
});

/**
 * The bubble is absolute, so it adds no height to the header, and coming last it lies over the
 * rows.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  switch: { marginLeft: 'auto' },
  bubble: { position: 'absolute', top: 40, right: 20 },
});
