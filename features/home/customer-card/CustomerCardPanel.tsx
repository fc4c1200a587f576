/*
 * Looks up the card for a code and draws the view that fits its kind. Each view gets the same
 * `onFinished`, which sends her answer to the service and closes the panel.
 */
import { SERVICE_TYPES } from '@/api';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { sendInPassing } from '@/common/requests/inPassing';
import type { CustomerCard } from '@/stores/app/PopupsStore';
import { CODE_TYPE } from './CODE_TYPE';
import type { CustomerCardAnswer } from './CustomerCardAnswer';
import { findCard } from './customerCards';
import { ReminderCard } from './reminders/ReminderCard';
import { WechatAdviserCard } from './reminders/WechatAdviserCard';
import { CardQuestionnaire } from './tote-feeling/CardQuestionnaire';

interface Props {
  code: string;
  tote?: CustomerCard['tote'];
  navigation: AppNavigation;
  onClose(): void;
}

/** Draws the card that the service chose for her, and reports how she answered it. */
export function CustomerCardPanel({ code, tote, navigation, onClose }: Props) {
  // The answer travels as JSON text, whether it is a list or a plain string: 'finished' is sent
  // with its quotes. `tote_id` is left out when there is no tote.
  function onFinished(answers: CustomerCardAnswer[] | string) {
    const input = {
      card_code: code,
      answer: JSON.stringify(answers),
      ...(tote && { tote_id: tote.id }),
    };
    // A failure isn't shown: at worst the service offers the card again.
    sendInPassing(SERVICE_TYPES.popups.MUTATION_ANSWER_CUSTOMER_CARD, { input });
    // Closes at once, without waiting for the request.
    onClose();
  }

  const card = findCard(code);
  const shared = { navigation, onFinished };
  // An unknown code draws nothing and reports nothing.
  if (!card) return null;
  if (card.kind === CODE_TYPE.UNKNOW) return <WechatAdviserCard {...shared} />;
  if (card.kind === CODE_TYPE.TOTE_FEELING)
    return <CardQuestionnaire {...card.questionnaire} {...shared} />;
  return <ReminderCard reminder={card} code={code} tote={tote} {...shared} />;
}
