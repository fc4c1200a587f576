/*
 * Draws a reminder's text and buttons and turns the tapped button into an answer under the card's
 * code.
 */
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { CustomerCard } from '@/stores/app/PopupsStore';
import { ButtonPanel } from '../ButtonPanel';
import { type CustomerCardAnswer, toAnswer } from '../CustomerCardAnswer';
import type { Reminder, ReminderButton } from '../customerCards';
import { useOneTap } from '../useOneTap';

interface Props {
  reminder: Reminder;
  code: string;
  tote?: CustomerCard['tote'];
  navigation: AppNavigation;
  onFinished(answers: CustomerCardAnswer[]): void;
}

/** Tells her of a return, a first tote or a payment, and opens the screen that settles it. */
export function ReminderCard({ reminder, code, tote, navigation, onFinished }: Props) {
  const { title, message, buttons } = reminder;
  const tap = useOneTap();

  function answer({ value, act }: ReminderButton) {
    // A tap that isn't granted neither navigates nor answers, so a quick second tap can't do
    // either twice.
    if (!tap.take()) return;
    // Runs before `onFinished`, which closes the card. Buttons such as LATER have no action and go
    // straight to the answer.
    act?.(navigation, tote);
    onFinished([toAnswer(code, value)]);
  }

  return <ButtonPanel title={title} message={message} buttons={buttons} onClick={answer} />;
}
