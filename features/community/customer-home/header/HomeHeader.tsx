/*
 * Lays out the top of a home: the avatar beside the numbers and a button, then name, tags and
 * signature, then the children. The callers build the avatar and the button, which differ between
 * her own home and another's. A missing `customerId` tells the two homes apart, both for the
 * numbers and for the wording of the tags.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { TagRow } from '@/common/ui/buttons/TagRow';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { type BriefInfo, describeInHeader } from './briefInfo';
import { CustomerBriefStat } from './CustomerBriefStat';

type Props = PropsWithChildren<{
  /** Missing in her own home. */
  customerId?: number;
  avatar: ReactNode;
  button: ReactNode;
  /**
   * Undefined until the caller knows enough to fill it. The avatar, the numbers and the button are
   * drawn all the same.
   */
  info: BriefInfo | undefined;
}>;

export const AVATAR_SIZE = scaleSize(80);

/** The block above the tabs of either home. */
export function HomeHeader({ customerId, avatar, button, info, children }: Props) {
  // The empty object stands in for missing `info`, so the header can take its place before the
  // name arrives.
  const { tags, signature } = describeInHeader(info ?? {}, !customerId);

  return (
    <View style={styles.header}>
      <View style={styles.top}>
        {avatar}
        <View style={styles.column}>
          <CustomerBriefStat customerId={customerId} />
          {button}
        </View>
      </View>
      <View style={styles.info}>
        <Text style={styles.nickname}>{info?.nickname}</Text>
        <TagRow texts={tags} />
        {!!signature && <Text style={styles.signature}>{signature}</Text>}
      </View>
      {children}
    </View>
  );
}

/**
 * The minimum heights hold room for texts that are still to come, so what lies below moves less
 * when they do.
 */
const styles = StyleSheet.create({
  header: { minHeight: 200, borderBottomWidth: 8, borderColor: colors.wash },
  top: {
    paddingHorizontal: space.medium,
    paddingTop: space.small,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  column: { width: scaleSize(240), minHeight: 80, justifyContent: 'space-around', gap: 10 },
  info: { minHeight: 104, padding: space.medium, paddingBottom: 20, gap: 12 },
  nickname: { fontSize: 20, lineHeight: 28, fontWeight: '700', color: colors.text },
  signature: { fontSize: 13, lineHeight: 20, color: colors.textFaint },
});
