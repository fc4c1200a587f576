/*
 * The form for complaining about one garment: issues, a description and photos, all kept in a
 * ComplaintDraft. The inputs write straight into the draft, and only a confirmed draft without
 * problems or waiting uploads reaches the parent. The photo examples take the form's place for a
 * while without ending the draft.
 */
import { observer } from 'mobx-react';
import { useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImagePickerButton } from '@/common/photos/ImagePickerButton';
import { PhotoCollection } from '@/common/photos/PhotoCollection';
import { space } from '@/common/theme';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { CountedTextInput } from '@/common/ui/text/CountedTextInput';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { ButtonBar } from '../parts/ButtonBar';
import { look } from '../parts/look';
import { RatingQuestionRow } from '../product/questions/RatingQuestionRow';
import { findQuestion, findSet } from '../ratingRules';
import type { RatedItem } from '../records';
import { ComplaintDraft, MOST_PHOTOS, type ServiceComplaintChoice } from './ComplaintDraft';
import { getItemName } from './getItemName';
import { RateServicePhotoTips } from './RateServicePhotoTips';
import { type SheetControls, SheetTitle } from './Sheet';

interface Props extends SheetControls {
  toteProduct: RatedItem;
  /** What she saved for it before. */
  rating?: ServiceComplaintChoice;
  /**
   * Gets the whole choice, not just the changed fields, and is called right before the sheet
   * closes.
   */
  didChangeRating(choice: ServiceComplaintChoice): void;
}

export const PanelRateServiceItem = observer(
  ({ toteProduct, rating, didChangeRating, close, leave, contentRef }: Props) => {
    // Created once per mounted panel, so a later change of rating doesn't overwrite what is being
    // entered.
    const [draft] = useState(() => new ComplaintDraft(rating));
    // The draft itself is the handle, as it already answers isUnsaved.
    useImperativeHandle(contentRef, () => draft, [draft]);
    // The effect does nothing but return stopUploads as its cleanup, so uploads stop when the
    // panel goes and not before.
    useEffect(() => draft.stopUploads, [draft]);
    const [showsExamples, setShowsExamples] = useState(false);
    // This return must stay below the hooks, whose order may not change between renders. The panel
    // remains mounted, so the draft and its uploads go on, and on return the text field starts
    // again from draft.description.
    if (showsExamples) return <RateServicePhotoTips onBack={() => setShowsExamples(false)} />;
    const issues = findQuestion(
      findSet(toteProduct.service_question_sets, 'quality'),
      'quality_issues',
    );

    function save() {
      const problem = draft.findProblem();
      if (problem) return rootStores.appStore.showToastWithOpacity(problem);
      // Complaint.toInput drops photos without an address, so a choice saved now would lose them.
      // The sheet stays open instead.
      if (draft.waitsForUploads) return;
      didChangeRating(draft.choice);
      close();
    }

    // Deleting works with the copied photos because deletePhoto compares the uri and not the
    // object. The photo limit is given to the collection and the picker, while addPhotos doesn't
    // check it. The text field only takes its first value from the draft, which is why the
    // unobserved description is enough.
    return (
      <>
        <SheetTitle title={getItemName(toteProduct)} onPress={leave} />
        <FormScrollView bounces={false} contentContainerStyle={styles.form}>
          <Text style={look.text}>质量问题</Text>
          <RatingQuestionRow
            options={issues?.options}
            value={draft.issues}
            onPress={draft.toggle}
          />
          <CountedTextInput
            maxLength={100}
            placeholder="其他商品问题可在这里描述，我们会尽快为你解决"
            defaultValue={draft.description}
            onChangeText={draft.write}
          />
          <PhotoCollection
            // Copies, so that the end of an upload is drawn.
            array={draft.photos.map((photo) => ({ ...photo }))}
            maxLength={MOST_PHOTOS}
            itemStyle={styles.photo}
            deleteTheCollectionItem={draft.deletePhoto}
            appendComponent={
              <ImagePickerButton
                isQuality
                maxLength={MOST_PHOTOS}
                currentCount={draft.photos.length}
                updatePhotos={draft.addPhotos}
              />
            }
          />
          <View style={look.greyBox}>
            <Text style={look.note}>
              {
                'Tips：须提供2-5张照片展示详细情况，异味问题除外\n尽量上传清晰大图，质检员才能快速核查 '
              }
              <Text role="link" style={look.red} onPress={() => setShowsExamples(true)}>
                查看图片示例
              </Text>
            </Text>
          </View>
        </FormScrollView>
        <ButtonBar title="确认" onPress={save} />
      </>
    );
  },
);

const styles = StyleSheet.create({
  form: { gap: 14, paddingHorizontal: space.medium, paddingBottom: space.medium },
  photo: { width: 60, height: 60 },
});
