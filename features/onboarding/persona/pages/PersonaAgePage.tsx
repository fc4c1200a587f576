/*
 * Asks for her age and, unless she is in the youngest group, for her marital status. The choices
 * live in local state and go to `onNext` together as one set of answers. The next button works
 * once an age is chosen and the status, if it is asked for, is too.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type PersonaPageProps, type PortraitOption, toEntry } from '../personaRecord';
import { AfterQuote } from './AfterQuote';
import { PersonaChoices } from './PersonaChoice';
import { PersonaFrame, PersonaHeading } from './PersonaFrame';

const QUOTE = { title: '真正有魅力的女人\n是不受年龄限制的', name: '奥黛丽  ·  赫本' };
/**
 * Compared with the option's text, so it must match that text exactly.
 */
const TOO_YOUNG_TO_MARRY = '20岁以下';

export function PersonaAgePage({ page, isInView, onNext }: PersonaPageProps) {
  // Told apart by position: the ages come first. Without a second question the status isn't asked
  // for, and an age is enough.
  const [ages, statuses] = page.portrait_questions ?? [];
  const [age, setAge] = useState<PortraitOption>();
  const [status, setStatus] = useState<PortraitOption>();
  const asksStatus = !!age && !!statuses && age.content !== TOO_YOUNG_TO_MARRY;

  const chooseAge = (option: PortraitOption) => {
    setAge(option);
    // The status block disappears with this age, so a status chosen earlier would otherwise still
    // be sent unseen.
    if (option.content === TOO_YOUNG_TO_MARRY) setStatus(undefined);
  };
  const answers = age && {
    userAge: toEntry(ages, age),
    // Also when she has none any more: else the one that she gave before would be sent.
    marriage: status && toEntry(statuses, status),
  };

  return (
    <AfterQuote quote={QUOTE} isInView={isInView}>
      <PersonaFrame
        title={page.title}
        onNext={answers && (!asksStatus || !!status) && (() => onNext(answers))}
      >
        <PersonaChoices
          question={ages}
          columns={2}
          chosenIds={[age?.id]}
          style={styles.block}
          onPress={chooseAge}
        />
        {asksStatus && (
          <View style={styles.block}>
            <PersonaHeading>{statuses.content}</PersonaHeading>
            <PersonaChoices
              question={statuses}
              chosenIds={[status?.id]}
              style={styles.statuses}
              onPress={setStatus}
            />
          </View>
        )}
      </PersonaFrame>
    </AfterQuote>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 40 },
  statuses: { marginTop: 20 },
});
