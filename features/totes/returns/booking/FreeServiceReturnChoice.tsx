/*
 * Offers returning the free service or paying to keep it, as a radio group. The choice belongs to
 * the parent: chosen marks one option, a tap reports its type through onChoose, and the mark moves
 * when the new value comes back. The tote's rent banners follow below the options.
 */
import { StyleSheet, View } from 'react-native';
import { colors, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { toteLook } from '../../parts/toteLook';
import { returnLook } from '../parts/returnLook';
import { RentBanner } from '../parts/returnPictures';
import type { FreeServiceReturnType, OpenReturn } from './returnInput';

interface Props {
  open: OpenReturn;
  chosen: FreeServiceReturnType;
  onChoose(type: FreeServiceReturnType): void;
}

/** She returns the free selection's slots, or pays to keep them. */
export function FreeServiceReturnChoice({ open, chosen, onChoose }: Props) {
  // A missing count leaves a gap in the sentence instead of the word undefined; a count of 2 reads
  // 任意挑选2个衣位.
  const slots = open.freeService?.free_service_type?.clothing_count ?? '';
  // Type, title and description of each option. Without as const the types would widen to string,
  // and onChoose would no longer accept them.
  const options = [
    ['allReturn', '我要归还', `签收48小时内，任意挑选${slots}个衣位的衣服预约归还`],
    ['allLeft', '付费留下', '每个衣位50元'],
  ] as const;

  // An option counts as checked when its type equals chosen, so no more than one can carry the
  // tick. Tapping the checked one calls onChoose again with the same type.
  return (
    <View style={returnLook.section}>
      <Text style={returnLook.heading}>
        {open.isFreeOnly ? '是否归还raz' : '是否归还新衣箱raz'}
      </Text>
      <View role="radiogroup" style={styles.options}>
        {options.map(([type, title, description]) => (
          <Touchable
            key={type}
            role="radio"
            aria-label={title}
            aria-valuetext={description}
            aria-checked={type === chosen}
            style={[styles.option, type === chosen && styles.chosen]}
            onPress={() => onChoose(type)}
          >
            <Text style={toteLook.title}>{title}</Text>
            <Text style={styles.description}>{description}</Text>
            {type === chosen && (
              <>
                <View style={styles.corner} />
                <Icon name="check" size={12} color={colors.white} style={styles.tick} />
              </>
            )}
          </Touchable>
        ))}
      </View>
      <RentBanner banners={open.tote.tote_free_service?.exempt_rent_scheduled_return_banners} />
    </View>
  );
}

/**
 * The corner is a square of 36 turned by 45 degrees, and the offsets of -18, half its size, put
 * its centre at the option's top right corner. The option's hidden overflow cuts it down to the
 * triangle behind the tick, so size, offsets and overflow have to change together.
 */
const styles = StyleSheet.create({
  options: { flexDirection: 'row', gap: 11 },
  option: {
    flex: 1,
    gap: 4,
    padding: 12,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radius.medium,
    borderColor: '#d9d9d9',
  },
  chosen: { borderColor: colors.accent },
  description: { fontSize: 11, lineHeight: 16, color: colors.textFaint },
  corner: {
    position: 'absolute',
    top: -18,
    right: -18,
    width: 36,
    height: 36,
    backgroundColor: colors.accent,
    transform: [{ rotate: '45deg' }],
  },
  tick: { position: 'absolute', top: 1, right: 1 },
});
