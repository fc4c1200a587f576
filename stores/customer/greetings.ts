/*
 * Supplies the home tab's greetings: the server's list if it has entries, else a built-in one for
 * the whole day.
 */
import type { Maybe, Me, Member } from '../records';

type ServerGreeting = Member<Member<Me, 'subscription'>, 'greetings'>;

/** A greeting of the home tab for a time of day. Only those from the server have an id. */
export type Greeting = Omit<ServerGreeting, 'id'> & Partial<Pick<ServerGreeting, 'id'>>;

/**
 * The spans join without gap or overlap. The night is split at midnight, so that no entry ends at
 * an earlier time than it starts.
 */
export const DEFAULT_GRETTINGS: readonly Greeting[] = [
  { content: '⾃信的⼥⼈最美丽！', start_at: '03:00:00', end_at: '06:00:00' },
  { content: '不管明天发什么事，把握好今天。早～', start_at: '06:00:00', end_at: '08:00:00' },
  { content: '上午笑⼀笑，快乐⼀整天！', start_at: '08:00:00', end_at: '11:00:00' },
  { content: '记得吃午餐哦～', start_at: '11:00:00', end_at: '13:00:00' },
  { content: '送你清爽的问候，愿你⼀天愉悦美妙！', start_at: '13:00:00', end_at: '17:00:00' },
  { content: '一天即将结束了，愿你一天顺利！', start_at: '17:00:00', end_at: '19:00:00' },
  { content: '夜晚散漫步，品尝普通的愉悦～', start_at: '19:00:00', end_at: '23:00:00' },
  { content: '夜深咯～⼩夜猫⼦记得早点睡哦～', start_at: '23:00:00', end_at: '24:00:00' },
  { content: '夜深咯～⼩夜猫⼦记得早点睡哦～', start_at: '00:00:00', end_at: '03:00:00' },
];

/**
 * A server list replaces the defaults entirely, even if it covers only part of the day.
 */
export const orDefault = (greetings?: Maybe<readonly Greeting[]>) =>
  greetings?.length ? greetings : DEFAULT_GRETTINGS;
