import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useEvent } from '@/common/events/useEvent';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { rootStores } from '@/stores';
import { useScrollEffect } from '../../feed/feedHooks';
import { Greeter } from './Greeter';
import { GreetingTitle } from './GreetingTitle';
import { GreetingTypewriter } from './GreetingTypewriter';
import { getSalutation } from './greetingRules';

export const HomeGreeting = observer(() => {
  const { avatarUrl, nickname } = rootStores.currentCustomerStore;
  const [greeter] = useState(() => new Greeter());
  const translateY = useScrollEffect([0, -16]);
  const scale = useScrollEffect([1, 2 / 3]);

  // The first focus comes with the first drawing, which the request would hold up.
  const greetSoon = () => afterInteractions(greeter.onFocus);
  useEffect(greetSoon, [greeter]);
  useEvent('homeFocused', greetSoon);
  useEvent('cityChanged', greeter.ask);

  return (
    <View style={styles.greeting}>
      <Animated.View style={[styles.avatar, { transform: [{ translateY }, { scale }] }]}>
        <Avatar url={avatarUrl} size={36} />
      </Animated.View>
      <View style={styles.texts}>
        <GreetingTitle text={getSalutation(greeter.hour, nickname)} />
        <GreetingTypewriter text={greeter.greeting?.content ?? ''} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  greeting: { flex: 1, flexDirection: 'row', gap: 10, pointerEvents: 'none' },
  avatar: { height: 36, marginTop: 8 },
  texts: { flex: 1, paddingTop: 4 },
});
