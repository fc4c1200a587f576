/*
 * Shows the feedback that belongs to no single garment, either in an input with a confirm button
 * or as plain text. Typed text stays here until it is confirmed, and then goes to the parent
 * through setOtherSay.
 */
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/common/theme';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { CountedTextInput } from '@/common/ui/text/CountedTextInput';
import { Text } from '@/common/ui/text/Text';
import { ButtonBar } from '../parts/ButtonBar';
import { look } from '../parts/look';
import { type SheetControls, SheetTitle } from './Sheet';

interface Props extends SheetControls {
  otherSay: string;
  /** Without it the text can only be read. */
  setOtherSay?(text: string): void;
}

export function OtherSayModal({ otherSay, setOtherSay, close, leave, contentRef }: Props) {
  // A ref is enough because the input keeps its own text, so typing causes no redraw.
  const typed = useRef(otherSay);
  // A getter compares at the moment of reading. A plain value would be fixed at the last render
  // and miss later typing. Text typed and then taken back counts as saved.
  useImperativeHandle(contentRef, () => ({
    get isUnsaved() {
      return typed.current !== otherSay;
    },
  }));
  // The text must be handed over before the sheet closes, since it lives only in this component.
  const confirm = () => {
    setOtherSay?.(typed.current);
    close();
  };

  return (
    <>
      <SheetTitle title="我的其他反馈" onPress={leave} />
      <FormScrollView bounces={false} contentContainerStyle={styles.body}>
        {setOtherSay ? (
          <CountedTextInput
            maxLength={300}
            height={244}
            placeholder="请描述下你的问题"
            defaultValue={otherSay}
            onChangeText={(text) => {
              typed.current = text;
            }}
          />
        ) : (
          <View style={[look.greyBox, styles.stored]}>
            <Text style={look.text}>{otherSay}</Text>
          </View>
        )}
      </FormScrollView>
      {!!setOtherSay && <ButtonBar title="确认" onPress={confirm} />}
    </>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: space.medium, paddingBottom: space.medium },
  stored: { minHeight: 160 },
});
