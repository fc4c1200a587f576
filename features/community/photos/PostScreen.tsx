/*
 * Lays out a full-height white screen with a navigation bar on top and the given children beneath
 * it. The caller decides what the bar holds: an author replaces the plain title, and a share
 * handler brings the share button. The back button is wired here, so callers needn't handle
 * leaving.
 */
import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { ReleaseWhenBuried } from '@/common/ui/pictures/ReleaseWhenBuried';
import type { Maybe } from '@/stores/records';
import { CustomerPhotoAuthorTitle } from './post/CustomerPhotoAuthor';
import type { Author } from './ShownPost';

type Props = PropsWithChildren<{
  title: string;
  /** Stands in place of the title. */
  author: Maybe<Author>;
  /** Without it there is no share button. */
  onShare?: () => void;
  /**
   * Sets the animation of the share button, so it has no effect without onShare.
   */
  sharePulses?: boolean;
}>;

/** The frame of the screens that show posts at full size. */
export function PostScreen({ title, author, onShare, sharePulses, children }: Props) {
  const navigation = useNavigation();

  // A missing author or share handler leaves its slot in the bar empty. The bar stays outside
  // ReleaseWhenBuried, which wraps just the children.
  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar
        title={title}
        titleView={author && <CustomerPhotoAuthorTitle customer={author} />}
        leftBarButtonItem={<BarButtonItem buttonType="back" onPress={navigation.goBack} />}
        rightBarButtonItem={
          onShare && <BarButtonItem buttonType="share" animated={sharePulses} onPress={onShare} />
        }
      />
      <ReleaseWhenBuried>{children}</ReleaseWhenBuried>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
