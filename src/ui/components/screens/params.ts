import type { ReactElement } from 'react'

// Callbacks are written as methods, so that a caller may name its own kind of item or key in them.

export interface GenericListParams<Item = unknown> {
  title?: string
  items: readonly Item[]
  /** The row also decides what a press does. */
  renderItem(info: { item: Item; index: number }): ReactElement | null
}

export type OptionKey = string | number

export interface CheckboxOption {
  key: OptionKey
  title?: string
  largeTitle?: string
  footerTitle?: string
  label?: string
}

interface CheckboxListBase {
  title?: string
  options: readonly CheckboxOption[]
  selected?: OptionKey | readonly OptionKey[] | null
  /** Puts a button into the header. It does not leave the screen. */
  onSubmit?(keys: OptionKey[]): void
  headerButtonTitle?: string
}

interface SingleChoice {
  multiple?: false
  /** After the screen has gone back. Without a key when the ticked row was pressed. */
  onSelect?(key: OptionKey | undefined): void
}

interface MultipleChoice {
  multiple: true
  /** Gets all ticked keys, in the order in which they were ticked. */
  onSelect?(keys: OptionKey[]): void
}

export type CheckboxListParams = CheckboxListBase & (SingleChoice | MultipleChoice)

export interface ReorderItem {
  name: string
  /** Its position in the caller's list. */
  index: number
}

export interface ReorderListParams<Item extends ReorderItem = ReorderItem> {
  items: readonly Item[]
  onSave(items: Item[]): void
}

export interface InputsParams {
  title: string
  inputs: Record<string, { value?: string; placeholder?: string }>
  multiline?: boolean
  maxLength?: number
  onChangeInput(key: string, text: string): void
}

export interface NotesParams {
  title?: string
  notes?: string
  /** Every change goes to `onChange`, and the header's button only closes. */
  autoSave?: boolean
  onChange?(text: string): void
  /** Without a text when the field is empty. A promise is waited for; if it rejects, the screen stays. */
  onSubmit?(text: string | undefined): unknown
  submitText?: string
  /** The text can also be saved unchanged. */
  disableEqualCheck?: boolean
}

export interface WithParams<Params> {
  route: { params: Params }
}
