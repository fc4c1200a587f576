import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { Spinner } from '@/common/ui/motion/Spinner';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { VideoPlayer } from '@/platform/views/VideoPlayer';

/** Plays the video that a link or a push names, and closes when it ends. */
export default function VideoContainer({ navigation, route }: ScreenProps<'Video'>) {
  const url = route.params?.url;
  const isFocused = useIsFocused();
  const [hasFirstFrame, setHasFirstFrame] = useState(false);

  return (
    <SafeAreaView style={styles.screen}>
      <View style={[StyleSheet.absoluteFill, styles.stage]}>
        {!!url && typeof url === 'string' && (
          <VideoPlayer
            source={{ uri: url }}
            resizeMode="contain"
            paused={!isFocused}
            style={StyleSheet.absoluteFill}
            onReadyForDisplay={() => setHasFirstFrame(true)}
            onEnd={navigation.goBack}
          />
        )}
        {!hasFirstFrame && <Spinner type="circle" color={colors.white} />}
      </View>
      <NavigationBar
        hasBottomLine={false}
        style={styles.bar}
        leftBarButtonItem={
          <BarButtonItem buttonType="close" arrowColor={colors.white} onPress={navigation.goBack} />
        }
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  stage: { alignItems: 'center', justifyContent: 'center' },
  bar: { backgroundColor: 'transparent' },
});
