/*
 * Keeps the folders into which a user sorts routines and plans, both in one table and told apart
 * by kind. Reading and deleting are limited to the user and the kind, so somebody else's folder
 * counts as missing. What lies in a folder is not touched here.
 */
import type {
  CreateFolderCommand,
  DeleteFolderCommand,
  FolderDto,
  UpdateFolderCommand,
} from '#/api/generated/routines'
import { randomId } from '#/utils/ids'
import type { Context } from '../../context/context'
import { found } from '../../utils/refusal'

type Kind = 'routine' | 'plan'

/** Folders of routines and those of plans work alike. */
export function allFolders({ database, user }: Context, kind: Kind): FolderDto[] {
  return database.all<FolderDto>`SELECT id, name FROM folders
    WHERE userId = ${user.id} AND kind = ${kind} ORDER BY rowid DESC`
}

export function findFolder({ database, user }: Context, kind: Kind, id: string): FolderDto {
  return found(
    database.get<FolderDto>`SELECT id, name FROM folders
      WHERE id = ${id} AND userId = ${user.id} AND kind = ${kind}`,
  )
}

export function createFolder(
  { database, user }: Context,
  kind: Kind,
  { name }: CreateFolderCommand,
): FolderDto {
  const id = randomId()
  database.run`INSERT INTO folders (id, userId, kind, name)
    VALUES (${id}, ${user.id}, ${kind}, ${name})`
  return { id, name }
}

export function renameFolder(
  context: Context,
  kind: Kind,
  { id, name }: UpdateFolderCommand,
): FolderDto {
  // The check for owner and kind: the update below goes by the id alone, so without this line a
  // user could rename somebody else's folder.
  findFolder(context, kind, id)
  context.database.run`UPDATE folders SET name = ${name} WHERE id = ${id}`
  return { id, name }
}

/** The caller has to take the folder out of the routines or plans that were in it. */
export function deleteFolder({ database, user }: Context, kind: Kind, { id }: DeleteFolderCommand) {
  database.run`DELETE FROM folders WHERE id = ${id} AND userId = ${user.id} AND kind = ${kind}`
}
