/*
 * Shows one capped row for each clothing group of the question, followed by the fixed accessory,
 * colour and print rows, and passes every change up as a complete new set of choices.
 */
import { Awaited } from '@/common/ui/layers/Awaited';
import { ProfileScroll } from '../kit/ProfileScroll';
import { CappedMultiSelect } from './CappedMultiSelect';
import { FILTER_SECTIONS, toSection } from './dislikes';
import type { useDislikes } from './useDislikes';

interface Props {
  dislikes: ReturnType<typeof useDislikes>;
  disabled: boolean;
}

export function DislikesPage({ dislikes, disabled }: Props) {
  const { answer, groups, chosen, choose } = dislikes;
  // The choices are undefined until both the question and the saved lists are there. A customer
  // who dislikes nothing still has an object of empty lists and gets past this.
  if (!chosen) return <Awaited answer={answer} />;
  return (
    <ProfileScroll>
      {[...groups.map(toSection), ...FILTER_SECTIONS].map(({ key, ...section }) => (
        <CappedMultiSelect
          key={key}
          {...section}
          chosen={chosen[key] ?? []}
          disabled={disabled}
          onChange={(values) => choose({ ...chosen, [key]: values })}
        />
      ))}
    </ProfileScroll>
  );
}
