import { useEffect, useState } from 'react'
import { Api, type PublicProfileBaseDto } from '#/api'
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { errorReporter } from '#/services/logging/errorReporter'

const TYPING_PAUSE = 500

type Search = (query: string) => Promise<PublicProfileBaseDto[]>

const findPeople: Search = (query) => Api.Profiles.profileSearchMatchGet(query)

/** A search field for everybody, and whom it has found: nobody while nothing is typed. */
export function usePeopleSearch(placeholder: string) {
  const { text, field } = useHeaderSearch({ placeholder, autoCapitalize: 'none', autoFocus: true })
  const query = text.trim()
  return { field, query, ...usePausedSearch(query || undefined, findPeople) }
}

/** Searches when the typing pauses. What was found last stays during a search and after a failed one. */
export function usePausedSearch(query: string | undefined, search: Search) {
  const [results, setResults] = useState<PublicProfileBaseDto[]>([])
  const [answered, setAnswered] = useState<{ query: string; failure?: unknown }>()
  const isAnswered = query === answered?.query

  useEffect(() => {
    if (query === undefined) {
      setResults([])
      return setAnswered(undefined)
    }
    if (isAnswered) return
    let isCurrent = true
    const pause = setTimeout(async () => {
      try {
        const found = await search(query)
        if (!isCurrent) return
        setResults(found)
        setAnswered({ query })
      } catch (failure) {
        errorReporter.capture(failure)
        if (isCurrent) setAnswered({ query, failure })
      }
    }, TYPING_PAUSE)
    return () => {
      isCurrent = false
      clearTimeout(pause)
    }
  }, [query, search, isAnswered])

  const failure = isAnswered && answered?.failure
  return {
    results,
    loading: query !== undefined && !isAnswered,
    /** Only after a failed search. */
    retry: failure ? { failure, onRetry: () => setAnswered(undefined) } : undefined,
  }
}
