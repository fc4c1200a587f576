import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import type { PortraitAnswer } from '@/stores/customer/UserPersonaStore';
import type { PortraitQuestion } from '../../personaRecord';

/** While a grid of sizes flies into its title line, the next question waits. */
export const FOLDING_MS = 180;

export interface SizeQuestionProps {
  question: PortraitQuestion;
  answer?: PortraitAnswer;
  /** Whether a question follows for which a size's grid has to make room. */
  mayFold: boolean;
  onAnswer(entry: PortraitAnswer): void;
}

/** An answered question folds up into its title line, until she opens it again. */
export function useFolding({ answer, onAnswer }: SizeQuestionProps) {
  const [isReopened, setIsReopened] = useState(false);
  const change = (isOpen: boolean) => {
    LayoutAnimation.easeInEaseOut();
    setIsReopened(isOpen);
  };

  return {
    isFolded: !!answer && !isReopened,
    reopen: () => change(true),
    give(entry: PortraitAnswer) {
      change(false);
      onAnswer(entry);
    },
  };
}
