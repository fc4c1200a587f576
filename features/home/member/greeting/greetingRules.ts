import type { Greeting } from '@/stores/customer/greetings';
import type { Maybe } from '@/stores/records';

// biome-ignore format: each part of the day, and the hour at which it ends
const DAY_PARTS = [['晚上', 5], ['早上', 8], ['上午', 11], ['中午', 13], ['下午', 18]] as const;

export function getSalutation(hour: number, nickname: Maybe<string>): string {
  const [dayPart] = DAY_PARTS.find(([, end]) => hour < end) ?? DAY_PARTS[0];
  return nickname ? `${dayPart}好，${nickname}` : `${dayPart}好`;
}

function toSeconds(time: string) {
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map(Number);
  return (hours * 60 + minutes) * 60 + seconds;
}

/** Those that suit the time of day, but for the one that is shown. */
export function getCandidates(greetings: readonly Greeting[], now: Date, shown?: Greeting) {
  const time = (now.getHours() * 60 + now.getMinutes()) * 60 + now.getSeconds();
  const isDue = ({ start_at, end_at }: Greeting) =>
    !start_at || !end_at || (toSeconds(start_at) < time && time <= toSeconds(end_at));

  return greetings.filter((greeting) => isDue(greeting) && greeting.content !== shown?.content);
}
