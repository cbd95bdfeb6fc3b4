/*
 * Holds an exercise's descriptions as local state, keyed by language code, and hands them to the
 * caller on save. If the caller gives a name, languages can be added and a draft requested from
 * the AI service. The draft opens in a second copy of this screen, and saving there merges the
 * reviewed texts into the first copy, which still has to be saved itself.
 */
import { useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import type { Translations } from '#/navigation/params/exercises'
import { useStoredText } from '#/services/storage/useStored'
import { Header, icons, KeyboardAwareScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { useUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'
import { isEqualWith } from '#/utils/records'
import { generateDescriptions } from './generateDescriptions'
import { DEFAULT_PROMPT, fillPrompt, PROMPT_KEY } from './prompt'

const MAX_LENGTH = 10_000

/** Edits one text per language. It also opens over itself, to review what the AI service wrote. */
export default function ExerciseDescriptionScreen(props: ScreenProps<'ExerciseDescription'>) {
  const { route, navigation } = props
  const { name, descriptions, onSubmit } = route.params
  const { t } = useLocalize()
  const { isShown, leave } = useLeave()
  // The params only seed the state. They remain the baseline that decides whether there are
  // unsaved changes.
  const [texts, setTexts] = useState(descriptions)
  const [template = DEFAULT_PROMPT, setTemplate] = useStoredText(PROMPT_KEY)
  const leaveSaved = useUnsavedQuestion(!isEqualWith(texts, descriptions))
  // Other screens call this long after the render that made it, so it builds on the current texts;
  // a captured copy would undo edits made since. Languages absent from the change keep their text.
  const merge = (changed: Translations) => setTexts((current) => ({ ...current, ...changed }))

  function save() {
    // A press that lands when the screen is no longer shown submits nothing.
    if (!isShown()) return
    // Leaves through the function from useUnsavedQuestion, because the texts still differ from the
    // params at this point.
    leaveSaved()
    onSubmit(texts)
  }

  useHeader({
    headerLeft: () => (
      <Header.Icon
        {...icons.arrowLeft}
        direction="left"
        aria-label={t('common.button.back')}
        onPress={leave}
      />
    ),
    headerRight: () => <Header.Save onPress={save} />,
  })

  async function translate(names: Translations) {
    const answer = await generateDescriptions(fillPrompt(template, names))
    // Generating takes a while: an answer that arrives after the screen was left is dropped, not
    // opened over whatever is shown by then.
    if (!answer || !isShown()) return
    // No name is passed, which hides the buttons for adding and translating in the copy.
    const params = { descriptions: answer, onSubmit: merge }
    navigation.push('Modal', { screen: 'ExerciseDescription', params })
  }

  // Hands over the codes already in use. The new one joins with an empty text, which is enough to
  // give it an input row.
  const addLanguage = () =>
    navigation.navigate('AddNewTranslation', {
      expect: Object.keys(texts),
      onSelect: (code) => merge({ [code]: '' }),
    })

  const editPrompt = () =>
    navigation.navigate('Notes', { title: 'Prompt', notes: template, onSubmit: setTemplate })

  return (
    <KeyboardAwareScrollView contentInsetAdjustmentBehavior="automatic">
      <Row.Group>
        {Object.entries(texts).map(([code, text]) => (
          <Row.Input
            key={code}
            multiline
            title={code}
            maxLength={MAX_LENGTH}
            value={text}
            onChangeText={(typed) => merge({ [code]: typed })}
          />
        ))}
      </Row.Group>
      {name && (
        <>
          <Row.Group variant="primary">
            <Row.Button
              isPreferred
              icon={icons.plus}
              title={t('common.button.add_translation')}
              onPress={addLanguage}
            />
          </Row.Group>
          <Row.Group>
            <Row.Button
              icon={icons.translate}
              title="Translate with AI"
              onPress={() => translate(name)}
            />
            <Row.Button icon={icons.pencilSquare} title="Edit Prompt" onPress={editPrompt} />
          </Row.Group>
        </>
      )}
    </KeyboardAwareScrollView>
  )
}
