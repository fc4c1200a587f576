/*
 * Joins avatar, salutation and greeting line, and decides when the Greeter has to look again. It
 * does so after the first interactions, on a return, when the hour has changed, and when the city
 * changes. The Greeter's observable hour and greeting then redraw the texts. The Greeter itself
 * decides whether a look leads to a request, a new choice or nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useEvent } from '@/common/events/useEvent';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { useReturn } from '@/common/useReturn';
import { phoneTime } from '@/platform/clocks';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { appState } from '@/platform/device/appState';
import { rootStores } from '@/stores';
import { useScrollEffect } from '../../feed/feedHooks';
import { Greeter } from './Greeter';
import { GreetingTitle } from './GreetingTitle';
import { GreetingTypewriter } from './GreetingTypewriter';
import { getSalutation } from './greetingRules';

const MINUTE_MS = 60_000;

export const HomeGreeting = observer(() => {
  const { avatarUrl, nickname } = rootStores.currentCustomerStore;
  const navigation = useNavigation();
  // One Greeter for the component's life, since it remembers the day of the last request and the
  // time of the last choice.
  const [greeter] = useState(() => new Greeter());
  const translateY = useScrollEffect([0, -16]);
  // The avatar shrinks from 36 to 24 while it moves up into the bar.
  const scale = useScrollEffect([1, 2 / 3]);

  // The request would hold up the first drawing.
  useEffect(() => afterInteractions(greeter.greet), [greeter]);
  useReturn(greeter.greet);
  // The hour also changes while she stays, and a phone may wake without a word.
  useEffect(() => {
    // A change at 18:00 is seen within a minute while the timer runs. greet stores the new hour,
    // so the following ticks do nothing until the next change.
    const timer = setInterval(() => {
      // Nothing is asked for or marked as viewed on this timer's account while another screen or
      // another app is in front.
      const isLooking = navigation.isFocused() && appState.current() === 'active';
      if (isLooking && phoneTime().getHours() !== greeter.hour) greeter.greet();
    }, MINUTE_MS);
    return () => clearInterval(timer);
  }, [greeter, navigation]);
  // ask goes past the once-a-day check that greet makes, so a new city brings new greetings the
  // same day; a request still under way is not doubled.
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
