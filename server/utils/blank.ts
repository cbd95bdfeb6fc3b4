/** Whether nobody can see anything of it. Some characters leave no mark though they are no spaces. */
export const isBlank = (text: string | undefined) =>
  !/[^\p{White_Space}\p{Default_Ignorable_Code_Point}\p{Cc}\u2800]/u.test(text ?? '')
