import { observer } from 'mobx-react';
import { useRef } from 'react';
import type { Sender } from '@/common/requests/Sender';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import {
  DRESS_SIZES,
  JEAN_SIZES,
  PANT_SIZES,
  SKIRT_SIZES,
  TOP_SIZES_ABBR,
} from '@/stores/style/clothingSizes';
import { askWhetherSizesAreRight } from '../../kit/askWhetherSizesAreRight';
import type { UsualSizes } from '../../kit/getNumberSize';
import { ProfileScroll } from '../../kit/ProfileScroll';
import { StepTitle } from '../../kit/StepTitle';
import { CommonSizeRow } from './CommonSizeRow';

const ROWS = [
  { title: '上衣', kind: 'topSize', choices: TOP_SIZES_ABBR },
  { title: '裤子', kind: 'pantSize', choices: PANT_SIZES },
  { title: '牛仔裤', kind: 'jeanSize', choices: JEAN_SIZES },
  { title: '连衣裙', kind: 'dressSize', choices: DRESS_SIZES },
  { title: '半裙', kind: 'skirtSize', choices: SKIRT_SIZES },
] as const;

interface Props {
  sizes: UsualSizes;
  sender: Sender;
  onChange(sizes: UsualSizes): void;
  onBack(): void;
  onSave(): void;
}

/** The sizes that she usually wears. */
export const CommonSizesStep = observer(({ sizes, sender, onChange, onBack, onSave }: Props) => {
  const hasChecked = useRef(false);
  const save = () => {
    hasChecked.current = true;
    onSave();
  };

  return (
    <>
      <ProfileScroll>
        <StepTitle titleText="合身-常穿尺码" />
        {ROWS.map(({ kind, ...row }) => (
          <CommonSizeRow
            key={kind}
            {...row}
            size={sizes[kind]}
            disabled={sender.isBusy}
            onChange={(size) => {
              hasChecked.current = true;
              onChange({ ...sizes, [kind]: size });
            }}
          />
        ))}
      </ProfileScroll>
      <ActionBar>
        <ActionButton title="上一步" isOutlined onPress={onBack} />
        <ActionButton
          title="确认无误"
          disabled={!ROWS.every(({ kind }) => sizes[kind])}
          sender={sender}
          onPress={() => (hasChecked.current ? save() : askWhetherSizesAreRight(save))}
        />
      </ActionBar>
    </>
  );
});
